export const CoverageCategoryEnum = {
  Hospitalization: 'hospitalization',
  Dental: 'dental',
  Optics: 'optics',
  ConsultationOrTherapy: 'consultation_or_therapy',
  PharmacyPurchase: 'pharmacy_purchase',
  AlternativeMedicine: 'alternative_medicine',
  Other: 'other',
} as const
export type CoverageCategoryEnum = (typeof CoverageCategoryEnum)[keyof typeof CoverageCategoryEnum]

/** In the order of the lists. */
export const coverageCategories = [
  { name: CoverageCategoryEnum.AlternativeMedicine, icon: 'Lotus', iconVariant: 'green-to-blue' },
  { name: CoverageCategoryEnum.ConsultationOrTherapy, icon: 'Stethoscope', iconVariant: 'blue-to-pink' },
  { name: CoverageCategoryEnum.Dental, icon: 'Tooth', iconVariant: 'orange-to-pink' },
  { name: CoverageCategoryEnum.Optics, icon: 'Glasses', iconVariant: 'pink-to-blue' },
  { name: CoverageCategoryEnum.Hospitalization, icon: 'Hospital', iconVariant: 'yellow-to-orange' },
  { name: CoverageCategoryEnum.PharmacyPurchase, icon: 'Pill', iconVariant: 'green-to-blue' },
  { name: CoverageCategoryEnum.Other, icon: 'Books', iconVariant: 'orange-to-pink' },
] as const
export type CoverageCategory = (typeof coverageCategories)[number]

/** Where something of the server's is listed. A category that is newer than the app has no row of its own. */
export const listedUnder = (category: string) =>
  Object.values(CoverageCategoryEnum).find((known) => known === category) ?? CoverageCategoryEnum.Other
