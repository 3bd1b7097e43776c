import { useState } from 'react'
import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { usePrevoyancePlanQuery } from '@/api-sdk/fr/prevoyance/plans'
import { ParagraphNext, TabList, VStack } from '@/design-system'
import { useToday } from '@/foundation/today'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { policyIsAni } from '../../../policy/policyRules'
import { useT, type FrScreen } from '../../../typed'
import { CoverageError } from '../CoverageNotice'
import { CoveragePage, CoveragePlaceholder } from '../CoveragePage'
import { ArticleLink } from './ArticleLink'
import { PrevoyanceGuarantees } from './PrevoyanceGuarantees'

const TABS = [
  { texts: 'workStoppage', category: 'temporary_disability', tracked: 'show_work_stoppage_guarantees' },
  {
    texts: 'permanentDisability',
    category: 'permanent_disability',
    tracked: 'show_permanent_disability_guarantees',
  },
  { texts: 'death', category: 'death', tracked: 'show_death_guarantees' },
] as const

export default function PrevoyanceCoverageTableScreen({ route }: FrScreen<'PrevoyanceCoverageTable'>) {
  const t = useT()
  const { trackEvent } = useTracking()
  const plan = usePrevoyancePlanQuery(route.params.planId)
  const [selected, setSelected] = useState<(typeof TABS)[number]>(TABS[0])
  const isAfterJob = policyIsAni(useUserPolicyQuery(useCurrentUserId()).data, useToday())
  const title = t('coverageTable:prevoyanceCoverageTable.title')
  const groups = plan.data?.renderedGuarantees

  const header = (
    <>
      <VStack gap="$px8" sx={{ alignItems: 'flex-start', paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
        {t.list('coverageTable:prevoyanceCoverageTable.header.info').map((line) => (
          <ParagraphNext key={line}>{line}</ParagraphNext>
        ))}
        <ArticleLink about="coverage">{t('coverageTable:prevoyanceCoverageTable.header.cta')}</ArticleLink>
      </VStack>
      <TabList
        aria-label={title}
        items={TABS.map((tab) => ({
          tab,
          title: t(`coverageTable:prevoyanceCoverageTable.${tab.texts}.tabName`),
        }))}
        selectedIndex={TABS.indexOf(selected)}
        onPress={(_, { tab }) => {
          trackEvent({ name: 'button_clicked', properties: { name: tab.tracked } })
          setSelected(tab)
        }}
      />
    </>
  )

  return (
    <CoveragePage title={title} tabs={header}>
      {plan.isIncomplete && <IncompleteNotice onRetry={plan.refetch} />}
      {groups && (
        <PrevoyanceGuarantees
          key={selected.category}
          info={[
            ...t.list(`coverageTable:prevoyanceCoverageTable.${selected.texts}.info`),
            ...(isAfterJob && selected.texts === 'workStoppage'
              ? [t('coverageTable:prevoyanceCoverageTable.portability')]
              : []),
          ]}
          renderedGuarantees={groups.filter(({ category }) => category === selected.category)}
        />
      )}
      {!groups && (plan.isError ? <CoverageError onRetry={plan.refetch} /> : <CoveragePlaceholder />)}
    </CoveragePage>
  )
}
