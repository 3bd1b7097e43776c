import { Alert, Button } from '@/design-system'
import { numberFromAnywhere } from '@/shared/clinic/phone/phoneNumbers'
import { dial } from '@/shared/common-mobile/contact-rows/PhoneActionButton'
import { formatString } from '../../../../identity/masks'
import { useT } from '../../../../typed'

/** Whoever answers the hotline asks for the member's number. */
export function ContactCareByPhone({ userId }: { userId: string }) {
  const t = useT()
  const memberNumber = formatString(userId, 'XXX '.repeat(userId.length / 3 + 1))
  return (
    <Alert
      icon={null}
      title={t('app:callUsContactScreen.memberNumberTitle', { userId: memberNumber })}
      description={t('app:callUsContactScreen.memberNumberParagraph')}
    />
  )
}

export function HotlineButton({ hotlineNumber }: { hotlineNumber: string }) {
  const t = useT()
  // Abroad, the number as it is written in France would reach a stranger, who is then told the member's number.
  const call = () => void dial(numberFromAnywhere(hotlineNumber, 'FR'))
  return (
    <Button size="lg" icon="Phone" onPress={call}>
      {t('app:callUsContactScreen.call', { hotlineNumber })}
    </Button>
  )
}
