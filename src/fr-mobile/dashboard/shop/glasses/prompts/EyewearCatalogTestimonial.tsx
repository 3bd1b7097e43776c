import type { EyewearTestimonial } from '@/api-sdk/fr/glasses'

interface Props {
  testimonial: EyewearTestimonial
  onPress?(testimonial: EyewearTestimonial): void
}

/** What a member says of a frame. */
export function EyewearCatalogTestimonial(_: Props) {
  return null
}
