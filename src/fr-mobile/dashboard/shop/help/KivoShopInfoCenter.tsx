import { Box, ServiceButton, VStack } from '@/design-system'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { stores } from '../../../shopping/stores'
import { useStores } from '../../../shopping/useStores'
import { useOpen, useT } from '../../../typed'
import { ContactUsLink } from '../../help/support-chat/ContactUsLink'
import { InfoCenterCTAs } from '../../service-buttons/InfoCenterCTAs'

/** The way to the help of each store that the member may use, then to the services around them. */
export function KivoShopInfoCenter() {
  const t = useT()
  const open = useOpen()
  const { isEligibilityFetched, hasFailed, refetch, isShown } = useStores()
  if (!isEligibilityFetched) return <LoadingRows rows={3} />

  const shown = stores.filter(isShown)
  return (
    <VStack gap="$px8">
      {hasFailed && <IncompleteNotice message={t('commonMobile:sectionNotLoaded')} onRetry={refetch} />}
      {shown.map(
        ({ type, help }) =>
          help && (
            <ServiceButton
              key={type}
              icon={help.icon}
              iconGradient={help.gradient}
              title={t(help.title)}
              onPress={open(help.target.name, help.target.params, { button: help.trackedAs })}
            />
          ),
      )}
      <InfoCenterCTAs showEyewearCTA={false} showTalkToDietitianCTA={false} />
      {/* Without a store, the page might hold nothing else. */}
      {shown.length === 0 && (
        <Box sx={{ marginTop: '$px24' }}>
          <ContactUsLink
            page="helpCenter"
            display="interrogative-plimsy"
            title={t('kivoShop:help.contactUs')}
          />
        </Box>
      )}
    </VStack>
  )
}
