import { useEffect } from 'react'
import { useCareEventDetailsQuery } from '@/api-sdk/be/careEvents'
import { Box, ListItem, Strong } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { Logger } from '@/foundation/logger'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { formatNumericDay } from '../../../formats/formats'
import { BeErrorScreen } from '../../../screens/BeErrorScreen'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type BeScreen } from '../../../typed'
import { outOfPocket } from '../outOfPocket'
import { CareActItem } from './CareActItem'
import { coverageEmoji, groupByCoverage, rateWording, type CoverageGroup } from './careActs'

export default function CareEventCareActsDetailsScreen({
  navigation,
  route,
}: BeScreen<'CareEventCareActsDetails'>) {
  const t = useT()
  const { data: care, error } = useCareEventDetailsQuery(route.params.careEventKey)
  const hasNone = care?.careActsInfo.length === 0

  useEffect(() => {
    if (hasNone) Logger.error('CareEventCareActsDetails: no care acts returned by backend')
  }, [hasNone])

  if (hasNone || (!care && error))
    return (
      <BeErrorScreen
        title={t('app:careCaseJournal.outOfPocketDetails.errorTitle')}
        message={t('app:careCaseJournal.outOfPocketDetails.errorMessage')}
        buttonLabel={t('app:careCaseJournal.outOfPocketDetails.errorButton')}
        onPress={() => navigation.goBack()}
      />
    )
  if (!care) return <LoadingScreenContainer />

  const practitioner = care.healthPractitionerName ? ` (${care.healthPractitionerName})` : ''
  return (
    <ScreenContainer
      title={t('app:careCaseJournal.outOfPocketDetails.title', {
        amount: formatCentsAmountWithCurrency(outOfPocket(care), 2),
      })}
      navProps={{ title: formatNumericDay(care.startDate) + practitioner, alwaysShowTitle: true }}
    >
      {groupByCoverage(care.careActsInfo).map((group) => (
        <CoverageTypeGroup key={group.coverageDecision} {...group} />
      ))}
    </ScreenContainer>
  )
}

function CoverageTypeGroup({ coverageDecision, percentReimbursed, careActs }: CoverageGroup) {
  const t = useT()
  return (
    <>
      <Box
        sx={{
          marginHorizontal: -16,
          paddingHorizontal: '$px16',
          paddingVertical: '$px8',
          backgroundColor: 'grey100',
        }}
      >
        <Strong role="heading" aria-level={2}>
          {t.fromServer(`app:careCaseJournal.coverage.${coverageDecision}`) ??
            t('app:careCaseJournal.coverage.other')}
        </Strong>
      </Box>
      {/* A missing rate must not read as "not reimbursed". */}
      {typeof percentReimbursed === 'number' && (
        <Box sx={{ borderBottomWidth: 1, borderColor: 'grey200' }}>
          <ListItem
            subtitle={
              // A rate of 0 is no refusal while nothing is decided.
              coverageDecision === 'on_hold'
                ? t('app:careCaseJournal.details.onHoldBanner')
                : rateWording(percentReimbursed, t)
            }
            decorProps={{ type: 'emoji', visual: coverageEmoji(coverageDecision), size: 'size40' }}
          />
        </Box>
      )}
      {careActs.map((careAct) => (
        <CareActItem key={careAct.careActConsolidatedInfoId} careAct={careAct} />
      ))}
    </>
  )
}
