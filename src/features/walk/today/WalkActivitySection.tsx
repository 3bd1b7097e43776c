import { useState } from 'react'
import { BaseText, Card, Loader, TabList, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { SectionTitle } from '@/shared/common-mobile/screens/SectionTitle'
import { numberWithSpaces } from '../numbers'
import {
  useMonthSteps,
  useTotalSteps,
  useWeekSteps,
  useYesterdaySteps,
  type LiveSteps,
} from '../steps/liveSteps'
import { useT } from '../typed'
import { useIsMissing } from './useIsMissing'

interface Props {
  /** The first day of the member's walk. */
  startDate?: Date
}

const PERIODS = ['yesterday', 'week', 'month', 'total'] as const

/** What the member has walked in four periods. The week shows first. */
export function WalkActivitySection({ startDate }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const [selected, setSelected] = useState(PERIODS.indexOf('week'))
  const tabs = PERIODS.map((type) => ({
    type,
    title: t(`walkingChallenge:stepsScreen.activity.categories.${type}`),
  }))
  const title = t('walkingChallenge:stepsScreen.activity.title')

  function select(index: number, { type }: (typeof tabs)[number]) {
    trackEvent({ name: 'button_clicked', properties: { name: 'walk_activity_tab', content: type } })
    setSelected(index)
  }

  const CardOfPeriod = cards[PERIODS[selected]!]
  return (
    <VStack gap="$px12">
      <SectionTitle>{title}</SectionTitle>
      <TabList
        items={tabs}
        selectedIndex={selected}
        onPress={select}
        variant="secondary"
        aria-label={title}
        style={{ marginHorizontal: -16 }}
      />
      <CardOfPeriod startDate={startDate} />
    </VStack>
  )
}

const WalkActivityCardForYesterday = () => <WalkActivityCard steps={useYesterdaySteps()} />
const WalkActivityCardForWeek = () => <WalkActivityCard steps={useWeekSteps()} />
const WalkActivityCardForMonth = () => <WalkActivityCard steps={useMonthSteps()} />
const WalkActivityCardForTotal = ({ startDate }: Props) => (
  <WalkActivityCard steps={useTotalSteps({ from: startDate })} />
)

/** A component each, since the phone is only asked for the period that shows. */
const cards = {
  yesterday: WalkActivityCardForYesterday,
  week: WalkActivityCardForWeek,
  month: WalkActivityCardForMonth,
  total: WalkActivityCardForTotal,
}

function WalkActivityCard({ steps }: { steps: LiveSteps }) {
  const t = useT()
  const isMissing = useIsMissing(steps)
  return (
    <Card>
      <BaseText color="grey700">{t('walkingChallenge:stepsScreen.activity.yourSteps')}</BaseText>
      {typeof steps !== 'number' ? (
        <VStack sx={{ minHeight: 40, alignItems: 'flex-start', justifyContent: 'center' }}>
          {isMissing ? (
            <BaseText>{t('walkingChallenge:stepsScreen.unreadable')}</BaseText>
          ) : (
            <Loader size="sm" color="brand" />
          )}
        </VStack>
      ) : (
        <BaseText>
          <BaseText size="size32" weight="medium">
            {numberWithSpaces(steps)}
          </BaseText>
          {` ${t('walkingChallenge:common.steps')}`}
        </BaseText>
      )}
    </Card>
  )
}
