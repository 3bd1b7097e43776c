import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { Avatar, type AvatarProps } from '@/design-system'
import { getAuthorDoctorPictureUri } from './names'

type Props = { medicalAdmin: MedicalAdmin } & Pick<AvatarProps, 'size' | 'sx'>

export function Portrait({ medicalAdmin: { datoAvatar, avatarUri }, ...avatar }: Props) {
  return <Avatar imageURL={getAuthorDoctorPictureUri(datoAvatar?.url || avatarUri)} {...avatar} />
}
