/** A browser's camera focuses by itself. */
export { Viewfinder } from './camera'
