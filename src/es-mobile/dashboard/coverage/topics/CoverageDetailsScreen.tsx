import { useState } from 'react'
import { List, Paragraph, Screen, TabList, VStack } from '@/design-system'
import { useT, type EsScreen } from '../../../typed'
import type { Situation, Topic } from '../content/content'
import { RichText } from '../content/RichText'
import { useCoverageContent } from '../content/useCoverageContent'
import { TravelAssistanceBlock } from '../travel/TravelAssistanceBlock'
import { CoverageLimits } from './CoverageLimits'
import { ReimbursementProcedure } from './ReimbursementProcedure'
import { MissingPage, TopicPage } from './TopicPage'

export default function CoverageDetailsScreen({ route }: EsScreen<'CoverageDetailsScreen'>) {
  const content = useCoverageContent()
  const topic = content.data?.topics.get(route.params.topicId ?? '')
  return topic ? <CoverageDetails key={topic.id} {...topic} /> : <MissingPage content={content} />
}

function CoverageDetails({ title, emoji, situations }: Topic) {
  const [chosen, setChosen] = useState(0)
  const index = chosen < situations.length ? chosen : 0
  const situation = situations[index]
  return (
    <TopicPage title={title} emoji={emoji}>
      {situations.length > 1 && (
        <Screen.Wrapper unwrap>
          <TabList
            aria-label={title}
            items={situations.map((one) => ({ title: one.title }))}
            selectedIndex={index}
            onPress={setChosen}
          />
        </Screen.Wrapper>
      )}
      {situations.length === 1 && situation?.title ? <List.Header title={situation.title} /> : null}
      {situation && <SituationBody key={index} {...situation} />}
    </TopicPage>
  )
}

function SituationBody({ description, limits, reimbursementProcedure, customBlock }: Situation) {
  const t = useT()
  return (
    <VStack gap="$px24" sx={{ paddingTop: '$px16' }}>
      <RichText nodes={description} />
      {limits && <CoverageLimits {...limits} />}
      {reimbursementProcedure && (
        <ReimbursementProcedure>
          <RichText nodes={reimbursementProcedure} />
        </ReimbursementProcedure>
      )}
      {customBlock === 'travel_assistance' && (
        <>
          {/* Without a word, the way to get back what was paid reads as if one could pay first. */}
          {!description && <Paragraph size="size16">{t.rich('app:travelAssistance.description')}</Paragraph>}
          <TravelAssistanceBlock />
        </>
      )}
    </VStack>
  )
}
