import { useState } from 'react'
import { ANext, Button, HStack, Pill, TextArea } from '@/design-system'
import { useClinicConfigurationContext } from '../ClinicConfiguration'
import { useT, type ClinicScreen } from '../typed'
import { useSurvey } from './context'
import { FACES } from './faces'
import { isSatisfied } from './steps'
import { SurveyPage } from './SurveyPage'

export default function SatisfactionFeedbackScreen({
  navigation,
  route,
}: ClinicScreen<'SatisfactionFeedbackScreen'>) {
  const t = useT()
  const { navigateToPrivacyPolicy } = useClinicConfigurationContext()
  const { surveyData, answer } = useSurvey()
  const [rating, setRating] = useState(surveyData.rating)
  const [lowSatisfactionDetail, setDetail] = useState('')
  const labels = t.list('medicalChat:conversation.ratingFaces')
  const title = t('medicalChat:survey.satisfactionFeedbackQuestion')

  return (
    <SurveyPage
      step={route.name}
      title={title}
      subtitle={t.rich('medicalChat:survey.satisfactionFeedbackSubtitle', {
        policyLink: <ANext onPress={navigateToPrivacyPolicy} sx={{ textDecorationLine: 'underline' }} />,
      })}
    >
      <HStack role="group" aria-label={title} sx={{ justifyContent: 'space-between' }}>
        {FACES.map((emoji, index) => (
          <Pill
            key={emoji}
            size="md"
            emoji={emoji}
            aria-label={labels[index]}
            selected={index === rating}
            onPress={() => setRating(index)}
          />
        ))}
      </HStack>
      <TextArea
        label={t('medicalChat:survey.satisfactionFeedbackFormLabel')}
        placeholder={t(
          isSatisfied(rating)
            ? 'medicalChat:survey.feedbackFormPlaceholder'
            : 'medicalChat:survey.lowFeedbackFormPlaceholder',
        )}
        value={lowSatisfactionDetail}
        onChange={setDetail}
        minHeight={120}
      />
      <Button
        size="lg"
        onPress={() => answer(route.name, { rating, lowSatisfactionDetail }, navigation.navigate)}
      >
        {t('medicalChat:survey.lowFeedbackFormSubmit')}
      </Button>
    </SurveyPage>
  )
}
