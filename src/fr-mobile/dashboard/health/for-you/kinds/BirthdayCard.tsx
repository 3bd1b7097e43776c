/*
 * Draws a birthday item as a rich card that plays its film, and draws nothing once it is clear
 * that there is no film.
 */
import { RichCardBase2 } from '../bases/RichCardBase2'
import type { ForYouCardProps } from '../bases/ForYouCardProps'
import { images } from '../images/images'
import { useVideoOfCard } from './useVideoOfCard'

/** A film for the member's birthday. */
export function BirthdayCard({ item, shadow }: ForYouCardProps) {
  const { hasVideo, play } = useVideoOfCard(item)
  if (!hasVideo) return null
  return (
    <RichCardBase2 item={item} shadow={shadow} backgroundImage={images.birthday_campaign} onPress={play} />
  )
}
