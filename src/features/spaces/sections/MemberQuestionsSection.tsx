import { ScrollView } from 'react-native'
import type { HealthSpace } from '@/api-sdk/content/spaces'
import { baseNumber, Box, Screen, screenHorizontalPadding, Text } from '@/design-system'
import { Section } from '@/features/programs/cards/Section'
import { useSpacesContext } from '../SpacesContext'
import { useTrackContent } from '../trackContent'
import { useT } from '../typed'

/** Questions that others have asked. A press puts one into a new conversation, for the member to send. */
export function MemberQuestionsSection({ space }: { space: HealthSpace }) {
  const t = useT()
  const track = useTrackContent(space)
  const { startClinicConversation } = useSpacesContext().actions

  function ask(question: string, index: number) {
    track(String(index), 'question')
    startClinicConversation({
      defaultMessage: question,
      specialty: space.defaultMedicalConversationSpecialty,
      topic: space.defaultMedicalConversationTopic,
    })
  }

  return (
    <Section title={t('spaces:space.memberQuestions')}>
      <Screen.Wrapper unwrap>
        <MemberQuestionsCarousel
          questions={space.memberQuestions.map(({ content }) => content)}
          onQuestionPress={ask}
        />
      </Screen.Wrapper>
    </Section>
  )
}

interface CarouselProps {
  questions: string[]
  onQuestionPress(question: string, index: number): void
}

const MemberQuestionsCarousel = ({ questions, onQuestionPress }: CarouselProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={{ paddingHorizontal: screenHorizontalPadding, gap: 3 * baseNumber }}
  >
    {questions.map((question, index) => (
      <Box
        key={index}
        onPress={() => onQuestionPress(question, index)}
        sx={{
          maxWidth: 250,
          padding: '$px12',
          borderRadius: '$px16',
          backgroundColor: 'grey50',
          // The strip cuts off what lies outside it.
          outlineOffset: -2,
        }}
      >
        <Text numberOfLines={4}>{question}</Text>
      </Box>
    ))}
  </ScrollView>
)
