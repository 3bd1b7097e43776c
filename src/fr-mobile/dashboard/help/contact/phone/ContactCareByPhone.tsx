import { Alert, Button } from '@/design-system'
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
  return (
    <Button size="lg" icon="Phone" onPress={() => void dial(hotlineNumber)}>
      {t('app:callUsContactScreen.call', { hotlineNumber })}
    </Button>
  )
}
