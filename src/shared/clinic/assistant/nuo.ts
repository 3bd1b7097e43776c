import type { AvatarProps } from '@/design-system'

/** What the live channel calls the assistant. */
export const NUO_USER_ID = 'doctor_ai'

export const NUO_AVATAR: AvatarProps = {
  tumbit: 'glasses',
  body: 'eggy',
  color: 'orange',
  backgroundColor: 'warning50',
}
