import { Gauge, Grow } from './Grow'
import { Flash, Floating, Pulse } from './loops'
import { Particles } from './Particles'

/** Small decorative animations that wrap any content. With reduced motion the content simply stands there. */
export const Motion = { Flash, Floating, Gauge, Grow, Particles, Pulse }
