import { Fragment } from 'react'
import { BottomSheet, Button, Heading, Li, Ol, Paragraph, Spacer, Ul } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  visible: boolean
  onClose(): void
}

export function AddToWalletInstructionsBottomSheet(sheet: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal
      {...sheet}
      closeButton="close"
      title={t('app:paymentProfile.addToWalletInstructions.title')}
    >
      {(['apple', 'android'] as const).map((phone) => (
        <Fragment key={phone}>
          <Heading variant="xs">{t(`app:paymentProfile.addToWalletInstructions.${phone}Title`)}</Heading>
          <Ol>
            {([1, 2, 3, 4, 5] as const).map((step) => (
              <Li key={step}>{t(`app:paymentProfile.addToWalletInstructions.${phone}Item${step}`)}</Li>
            ))}
          </Ol>
          <Spacer size="$px16" />
        </Fragment>
      ))}
    </BottomSheet.Modal>
  )
}

export function FirstTimeGreetingBottomSheet(sheet: Props) {
  const t = useT()
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" title={t('app:paymentProfile.firstTimeGreeting.title')}>
      <Paragraph>{t('app:paymentProfile.firstTimeGreeting.bodyIntro')}</Paragraph>
      <Ul>
        {([1, 2, 3] as const).map((item) => (
          <Li key={item}>{t(`app:paymentProfile.firstTimeGreeting.bodyItem${item}`)}</Li>
        ))}
      </Ul>
      <Paragraph>{t('app:paymentProfile.firstTimeGreeting.bodyConclusion')}</Paragraph>
      <BottomSheet.Actions>
        <Button size="lg" onPress={() => sheet.onClose()}>
          {t('app:paymentProfile.firstTimeGreeting.cta')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

interface LockProps extends Props {
  lockIsLoading: boolean
  lockSuccess: boolean
  onLock(): void
}

export function LockCardInfoBottomSheet({ lockIsLoading, lockSuccess, onLock, ...sheet }: LockProps) {
  const t = useT()
  return (
    <BottomSheet.Modal {...sheet} closeButton="close" title={t('app:paymentProfile.cardLockInfo.title')}>
      <Paragraph>{t('app:paymentProfile.cardLockInfo.details')}</Paragraph>
      <Paragraph weight="medium">{t('app:paymentProfile.cardLockInfo.unlock_anytime')}</Paragraph>
      <BottomSheet.Actions>
        <Button size="lg" progress={lockIsLoading} success={lockSuccess} onPress={() => onLock()}>
          {t('app:paymentProfile.cardLockInfo.lock_card')}
        </Button>
        <Button size="lg" variant="secondary" onPress={() => sheet.onClose()}>
          {t('app:paymentProfile.cardLockInfo.cancel')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
