import { BaseText, type BaseTextProps } from '@/design-system'
import { links } from '@/platform/links'
import { useConfig } from '@/shared/common-mobile/config/ConfigProvider'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../typed'

interface Props extends Pick<BaseTextProps, 'align'> {
  about: 'contact' | 'nobodyCame' | 'payment'
}

/** Whom to write to about a session. */
export function SessionContact({ about, align }: Props) {
  const t = useT()
  const { CLINIC_CONTACT_EMAIL: email } = useConfig()
  if (!email) return null
  return (
    <BaseText size="size14" color="grey700" align={align}>
      {t.rich(
        `medicalChat:mobileClinicBooking.upcomingSession.${about}`,
        { link: <InlineLink onPress={() => void links.open(`mailto:${email}`)} /> },
        { email },
      )}
    </BaseText>
  )
}
