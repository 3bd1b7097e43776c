import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Button, ListItem, Screen, showToast } from '@/design-system'
import { useFrConfig } from '../../../config'
import { useIsCoveredToday } from '../../../policy/useMyCoverPeriod'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT } from '../../../typed'
import { openPartnerApp } from './openPartnerApp'

export function TelemedicineLivi({ visual, title }: { visual: string; title: string }) {
  const t = useT()
  const config = useFrConfig()
  const isCoverKnown = useUserPolicyQuery(useCurrentUserId()).data !== undefined
  const isIncluded = useIsCoveredToday()

  async function openApp() {
    if (await openPartnerApp(config)) return
    showToast({ variant: 'negative', message: t('app:telemedicine.failed') })
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} banner={usePolicyBanner()} />
      <Screen.ScrollView>
        <Screen.Title emojis={[visual]} title={title} subtitle={t('app:telemedicine.explanation')} />
        <Screen.Wrapper>
          <ListItem
            size="md"
            decorProps={{ type: 'icon', visual: 'Calendar', size: 'size32', color: 'action500' }}
            title={t('app:telemedicine.hours')}
          />
          {isIncluded ? (
            <ListItem
              size="md"
              decorProps={{ type: 'icon', visual: 'RoundedCheck', size: 'size32', color: 'action500' }}
              title={t('app:telemedicine.included')}
              subtitle={t('app:telemedicine.ifAskedToPay')}
            />
          ) : (
            isCoverKnown && (
              <ListItem
                size="md"
                decorProps={{ type: 'icon', visual: 'Wallet', size: 'size32', color: 'action500' }}
                title={t('app:telemedicine.notCovered')}
              />
            )
          )}
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button onPress={() => void openApp()}>{t('app:telemedicine.openApp')}</Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
