import { listedSoFar } from '@/api-sdk/core'
import { useEyewearFrameTestimonialsQuery, type EyewearFrame } from '@/api-sdk/fr/glasses'
import { useFeatureFlags } from '@/shared/common-mobile/flags/useFeatureFlags'

/** What members say of a frame. Some only give stars, others only words. */
export function useFrameTestimonials({ id }: EyewearFrame) {
  const isOffered = useFeatureFlags().isEnabled('eyewear_frame_testimonials')
  const query = useEyewearFrameTestimonialsQuery(id, { enabled: isOffered })
  const testimonials = listedSoFar(query.data)
  const ratings = testimonials.flatMap(({ rating }) => rating || [])
  return {
    isOffered,
    query,
    withFeedback: testimonials.filter(({ feedback }) => feedback),
    count: ratings.length,
    rating: ratings.length ? ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length : 0,
  }
}

export type FrameTestimonials = ReturnType<typeof useFrameTestimonials>
