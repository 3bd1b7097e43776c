import type { Area } from '../../world'

/** The care team: its hours, its open requests and its messages. */
export const frContact: Area = () => {}
