const MEAN_MILLIMETRES = { F: 61, M: 65 }
const BETWEEN_THEM = 63

/** How far apart the eyes usually are, for whoever hasn't measured it. */
export const deducePupillaryDistanceFromGender = (gender?: string | null) =>
  gender === 'F' || gender === 'M' ? MEAN_MILLIMETRES[gender] : BETWEEN_THEM
