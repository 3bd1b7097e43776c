import type { Area } from '../../world'

/** What the help centre knows of a member. */
export const frHelpCenter: Area = () => {}
