/*
 * Shows a team member's avatar with the picture from portraitUri, leaving size and style to the
 * caller.
 */
import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Avatar, type AvatarProps } from '@/design-system'
import { portraitUri } from '../portraitUri'

type Props = { medicalAdmin: MedicalAdmin } & Pick<AvatarProps, 'size' | 'sx'>

export function Portrait({ medicalAdmin, ...avatar }: Props) {
  return <Avatar imageURL={portraitUri(medicalAdmin)} {...avatar} />
}
