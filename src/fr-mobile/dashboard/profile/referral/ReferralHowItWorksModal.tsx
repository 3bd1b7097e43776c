import { useState, type ReactNode } from 'react'
import { useFromReferralUserInfo } from '@/api-sdk/fr/referral'
import { BottomSheet, Box, Button, HStack, Text, VStack } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { formatAmountWithCurrency } from '@/foundation/money'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../typed'
import { useReferralLink } from './useReferralLink'

const NOTE_MS = 3000

interface Props {
  visible: boolean
  rewardAmount: number
  onClose(): void
}

export function ReferralHowItWorksModal({ visible, rewardAmount, onClose }: Props) {
  const t = useT()
  const amount = formatAmountWithCurrency(rewardAmount)
  // The profile promises the larger of the two.
  const forCompany = useFromReferralUserInfo().data?.rewardAmountForCompany
  const reward =
    forCompany && forCompany !== rewardAmount
      ? t('app:referralHowItWorksModal.step3.titleWithCompany', {
          amount,
          companyAmount: formatAmountWithCurrency(forCompany),
        })
      : t('app:referralHowItWorksModal.step3.title', { amount })
  return (
    <BottomSheet.Modal
      visible={visible}
      closeButton="close"
      title={t('app:referralHowItWorksModal.title')}
      subtitle={t('app:referralHowItWorksModal.subtitle')}
      onClose={onClose}
    >
      <VStack gap="$px16">
        <Step number={1} title={t('app:referralHowItWorksModal.step1.title')}>
          <LinkToCopy />
        </Step>
        <Step number={2} title={t('app:referralHowItWorksModal.step2.title')} />
        <Step number={3} title={reward}>
          <Text color="grey700">{t.rich('app:referralHowItWorksModal.step3.subtitle')}</Text>
        </Step>
      </VStack>
      <BottomSheet.Actions>
        <Button onPress={onClose}>{t('app:referralHowItWorksModal.button')}</Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}

const badge = {
  width: 24,
  height: 24,
  borderRadius: 12,
  alignItems: 'center',
  justifyContent: 'center',
} as const

function Step({ number, title, children }: { number: number; title: string; children?: ReactNode }) {
  return (
    <HStack gap="$px12" sx={{ alignItems: 'flex-start' }}>
      <Box sx={{ ...badge, backgroundColor: 'action50' }}>
        <Text size="size14" weight="medium" color="action700">
          {number}
        </Text>
      </Box>
      <VStack gap="$px4" sx={{ flex: 1 }}>
        <Text weight="medium">{title}</Text>
        {children}
      </VStack>
    </HStack>
  )
}

/** The note keeps its place while it is hidden, so that nothing moves. */
function LinkToCopy() {
  const t = useT()
  const { referralLink, copy } = useReferralLink()
  const [isCopied, setIsCopied] = useState(false)
  useInterval(() => setIsCopied(false), isCopied ? NOTE_MS : null)

  return (
    <HStack sx={{ flexWrap: 'wrap' }}>
      <InlineLink onPress={() => copy(() => setIsCopied(true))}>{referralLink}</InlineLink>
      <Text aria-hidden={!isCopied} color="grey700" sx={{ opacity: isCopied ? 1 : 0 }}>
        {` - ${t('app:referralHowItWorksModal.copied')}`}
      </Text>
    </HStack>
  )
}
