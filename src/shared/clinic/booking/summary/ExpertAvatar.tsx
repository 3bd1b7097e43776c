/*
 * Shows the expert's portrait, or an emoji when there is no image or no expert, so callers needn't
 * wait for either.
 */
import type { SessionExpert } from '@/api-sdk/clinic/bookingRecords'
import { Avatar, type AvatarProps } from '@/design-system'
import { portraitUri } from '../../portraitUri'

export function ExpertAvatar({ expert, size }: { expert?: SessionExpert | null; size: AvatarProps['size'] }) {
  const imageURL = portraitUri(expert ?? undefined)
  return <Avatar size={size} imageURL={imageURL} emoji={imageURL ? undefined : '🧑‍⚕️'} />
}
