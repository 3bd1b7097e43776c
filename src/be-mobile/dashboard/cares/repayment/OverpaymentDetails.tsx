import { useState } from 'react'
import type { OverpaymentBalance } from '@/api-sdk/be/records/overpayment'
import {
  BottomSheet,
  Emoji,
  HStack,
  ListHeader,
  Paragraph,
  Plimsy,
  SelectOptionItem,
  Text,
  VStack,
} from '@/design-system'
import { PaymentNotice } from '@/shared/common-mobile/payments/PaymentNotice'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { overpaymentTitle } from '../../../formats/careLabels'
import { formatNumericDay } from '../../../formats/formats'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { ContactUsLink } from '../../../support/ContactUsLink'
import { useT } from '../../../typed'
import { getOverpaymentInfo } from './overpaymentInfo'
import { useRepayment } from './useRepayment'

const WAYS = [
  { way: 'creditcard', icon: 'Wallet' },
  { way: 'bancontact', icon: 'Bank' },
] as const

export function OverpaymentDetails({ balance }: { balance: OverpaymentBalance }) {
  const t = useT()
  const { pay, isBusy, running, notice } = useRepayment(balance)
  const { type, careActDate, comment } = getOverpaymentInfo(balance)
  // A mixed debt comes from several cares, and the date is only the last one's.
  const date = type === 'mixed' ? '' : formatNumericDay(careActDate)
  const values = { name: balance.userFirstName, date }

  return (
    <ScreenContainer
      title={overpaymentTitle(type, t)}
      topElement={
        <HStack sx={{ paddingHorizontal: '$px16', alignItems: 'flex-start' }}>
          <Plimsy color="indigo" expression="think" size={64} />
          <Emoji visual="❓" size="size24" />
        </HStack>
      }
    >
      <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
        <Text size="size32" weight="black">
          {formatCentsAmountWithCurrency(-balance.balanceInCents, 2)}
        </Text>
        <Text>{t(`app:overpayment.details.${values.date ? 'datedParagraph' : 'paragraph'}`, values)}</Text>
        {comment ? <OverpaymentExplanation explanation={comment} /> : null}
      </VStack>
      <ListHeader title={t('app:overpayment.details.ways')} />
      <VStack gap="$px12" sx={{ marginBottom: '$px8' }}>
        {WAYS.map(({ way, icon }) => (
          <SelectOptionItem
            key={way}
            title={t(`app:overpayment.details.button.${way}`)}
            decorProps={{ type: 'icon', visual: icon, size: 'size40', variant: 'pink-to-blue' }}
            progress={running === way}
            disabled={isBusy && running !== way}
            onPress={() => pay(way)}
          />
        ))}
        <PaymentNotice notice={notice} />
      </VStack>
      <ContactUsLink
        title={t('app:contactUs.questionAboutAnOverpayment')}
        careContext={{ dependent_id: balance.userId }}
      />
    </ScreenContainer>
  )
}

function OverpaymentExplanation({ explanation }: { explanation: string }) {
  const t = useT()
  const [isShown, setIsShown] = useState(false)
  return (
    <>
      <InlineLink onPress={() => setIsShown(true)}>{t('app:overpayment.details.why')}</InlineLink>
      <BottomSheet.Modal
        visible={isShown}
        title={t('app:overpayment.details.correction.modal')}
        closeButton="close"
        onClose={() => setIsShown(false)}
      >
        <Paragraph size="size16">{explanation}</Paragraph>
      </BottomSheet.Modal>
    </>
  )
}
