import { useEffect, useState } from 'react'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { Box, Icon, Loader, PressArea, Text, VStack, type Sx } from '@/design-system'
import { wallet } from '@/platform/wallet'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

/** Members who were covered by then may still hold a pass that has expired. */
const WALLET_CUT_OFF_DATE = '2024-01-01'

const black: Sx = {
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: '$px12',
  backgroundColor: '#000000',
}

interface Props {
  downloadPass(): Promise<unknown>
  isLoading: boolean
  policy: Policy
}

export function KivoCardAddToWalletButton({ downloadPass, isLoading, policy: { startDate } }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const [canAddPasses, setCanAddPasses] = useState(false)
  useEffect(() => void wallet?.canAddPasses().then(setCanAddPasses), [])
  if (!canAddPasses) return null

  async function onPress() {
    trackEvent({ name: 'button_clicked', properties: { name: 'ios_add_to_wallet_cta' } })
    await downloadPass()
  }

  return (
    <VStack gap="$px8">
      <PressArea
        disabled={isLoading}
        onPress={onPress}
        sx={{ ...black, flexDirection: 'row', gap: '$px12', padding: '$px8' }}
      >
        <Icon visual="Wallet" color="white" size="size32" />
        <Box>
          <Text size="size12" color="white">
            {t('app:kivoCardAddToWalletButton.buttonLabelFirstLine')}
          </Text>
          <Text size="size18" weight="medium" color="white">
            {t('app:kivoCardAddToWalletButton.buttonLabelSecondLine')}
          </Text>
        </Box>
        {isLoading && (
          <Box sx={{ ...black, position: 'absolute', inset: 0 }}>
            <Loader size="lg" color="light" />
          </Box>
        )}
      </PressArea>
      {!!startDate && startDate <= WALLET_CUT_OFF_DATE && (
        <Text size="size14" color="grey700" textAlign="center">
          {`${t('app:kivoCardAddToWalletButton.expiredCtaFirstLine')}\n${t('app:kivoCardAddToWalletButton.expiredCtaSecondLine')}`}
        </Text>
      )}
    </VStack>
  )
}
