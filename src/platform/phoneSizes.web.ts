import type { PhoneSizes } from './phoneSizes'

/** A page doesn't learn how large its screen is: an inch of it has 96 pixels by definition. */
export const phoneSizes: PhoneSizes = { pointsPerInch: () => 96, sensorSize: () => null }
