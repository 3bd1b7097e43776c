import { useEffect, useState } from 'react'
import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Box, Button, TabList } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT, type FrScreen } from '../../../typed'
import { alternativeMedicineOf } from '../categories/categories'
import { CoverageError, CoverageNotice } from '../CoverageNotice'
import { CoveragePage, CoveragePlaceholder } from '../CoveragePage'
import { TemplatedText } from '../../../policy/markup/TemplatedText'
import { useMyCoverage } from '../../../policy/useMyCoverage'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { Conditions } from './Conditions'
import { GlobalView } from './GlobalView'
import { findGuarantee, hasMoreSubGuarantees } from './guaranteeRules'
import { AllSubGuarantees } from './reimbursement/ReimbursementData'

export default function HealthGuaranteeDetailV2Screen({
  navigation,
  route,
}: FrScreen<'HealthGuaranteeDetailV2'>) {
  const { healthGuarantee, healthGuaranteeShortCode, alternativeMedicineGuarantees } = route.params ?? {}
  const t = useT()
  const { guarantees, isError, hasNoPlan, retry } = useMyCoverage()
  const guarantee = healthGuarantee ?? findGuarantee(guarantees, healthGuaranteeShortCode)
  if (guarantee) {
    return (
      <Detail
        healthGuarantee={guarantee}
        alternativeMedicineGuarantees={alternativeMedicineGuarantees ?? alternativeMedicineOf(guarantees)}
      />
    )
  }

  function body() {
    if (isError) return <CoverageError onRetry={retry} />
    if (hasNoPlan) return <CoverageNotice emoji="🤔" text={t('coverageTable:coverageScreen.noPlan')} />
    if (!guarantees) return <CoveragePlaceholder />
    return (
      <>
        <CoverageNotice emoji="🔎" text={t('coverageTable:healthGuaranteeDetail.notFound.text')} />
        <Button onPress={() => navigation.replace('Coverage')}>
          {t('coverageTable:healthGuaranteeDetail.notFound.search')}
        </Button>
      </>
    )
  }
  return <CoveragePage title={t('coverageTable:healthGuaranteeDetail.title')}>{body()}</CoveragePage>
}

const GuaranteeDetailView = {
  GlobalView: 'global',
  AllSubGuarantees: 'allSubGuarantees',
  Conditions: 'conditions',
} as const
type GuaranteeDetailView = (typeof GuaranteeDetailView)[keyof typeof GuaranteeDetailView]

interface Props {
  healthGuarantee: HealthGuaranteeV2
  alternativeMedicineGuarantees: HealthGuaranteeV2[]
}

function Detail({ healthGuarantee, alternativeMedicineGuarantees }: Props) {
  const { title, subTitle, emojis, subGuarantees } = healthGuarantee
  const t = useT()
  const banner = usePolicyBanner()
  const [selected, select] = useState<GuaranteeDetailView>(GuaranteeDetailView.GlobalView)
  // Held here, so that it outlasts a change of tab.
  const [isTherapyAlertClosed, setIsTherapyAlertClosed] = useState(false)
  const tabs = Object.values(GuaranteeDetailView)
    .filter((view) => view !== GuaranteeDetailView.AllSubGuarantees || hasMoreSubGuarantees(healthGuarantee))
    .map((view) => ({ view, title: t(`coverageTable:healthGuaranteeDetail.tabs.${view}`) }))

  function renderedView(view: GuaranteeDetailView) {
    if (view === GuaranteeDetailView.AllSubGuarantees)
      return <AllSubGuaranteesView healthGuarantee={healthGuarantee} />
    if (view === GuaranteeDetailView.Conditions) return <Conditions healthGuarantee={healthGuarantee} />
    return (
      <GlobalView
        {...{ healthGuarantee, alternativeMedicineGuarantees, isTherapyAlertClosed }}
        onTherapyAlertClose={() => setIsTherapyAlertClosed(true)}
        onSeeAllGuaranteesPressed={() => select(GuaranteeDetailView.AllSubGuarantees)}
      />
    )
  }

  return (
    <CoveragePage
      title={title}
      banner={banner}
      emojis={emojis}
      // A lone amount stands right below. Several are folded away, so the summary gives the first answer.
      subtitle={subTitle && subGuarantees.length !== 1 ? <TemplatedText text={subTitle} inline /> : undefined}
      tabs={
        <TabList
          aria-label={title}
          items={tabs}
          selectedIndex={tabs.findIndex(({ view }) => view === selected)}
          onPress={(_, { view }) => select(view)}
        />
      }
    >
      <Box sx={{ paddingTop: '$px24' }}>{renderedView(selected)}</Box>
    </CoveragePage>
  )
}

function AllSubGuaranteesView({ healthGuarantee }: Pick<Props, 'healthGuarantee'>) {
  const { title, shortCode } = healthGuarantee
  const { trackEvent } = useTracking()
  useEffect(() => {
    trackEvent({
      name: 'health_guarantee_tab_opened',
      properties: { tab: 'all_subguarantees', health_guarantee: title, short_code: shortCode },
    })
  }, [trackEvent, title, shortCode])
  return <AllSubGuarantees healthGuarantee={healthGuarantee} />
}
