import type { Area } from '../../world'

/** The assistant that answers questions about the insurance. */
export const frAssistant: Area = () => {}
