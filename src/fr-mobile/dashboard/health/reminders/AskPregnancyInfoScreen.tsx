import { Heading, Paragraph, Screen, SelectOptionItem, showToast, VStack } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useOpen, useT } from '../../../typed'

const ANSWERS = ['yes', 'no', 'no_answer'] as const

/** The answer travels in one event only: no request, log or store of the app may hold it. */
export default function AskPregnancyInfoScreen() {
  const t = useT()
  const { trackEvent } = useTracking()
  const leave = useOpen()('HealthTab')

  const choose = (content: (typeof ANSWERS)[number]) => {
    trackEvent({ name: 'button_clicked', properties: { name: 'asking_pregnancy_for_women', content } })
    showToast({ variant: 'positive', message: t('frShared:tmModulation.toast') })
    leave()
  }

  const text = { size: 'size16', color: 'grey800', sx: { marginBottom: 0 } } as const
  return (
    <Screen.Container>
      <Screen.Gradient variant="pink-to-blue-header" />
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Wrapper>
          <VStack gap="$px20">
            <Heading variant="md" aria-level={1} marginBottom={0}>
              {t('frShared:tmModulation.screen.title')}
            </Heading>
            <Paragraph {...text}>{t('frShared:tmModulation.screen.paragraph1')}</Paragraph>
            <Paragraph {...text}>{t('frShared:tmModulation.screen.paragraph2')}</Paragraph>
            <Paragraph {...text} weight="bold">
              {t('frShared:tmModulation.screen.question')}
            </Paragraph>
            <VStack gap="$px8">
              {ANSWERS.map((answer) => (
                <SelectOptionItem
                  key={answer}
                  title={t(`frShared:tmModulation.${answer}`)}
                  hideCaret
                  onPress={() => choose(answer)}
                />
              ))}
            </VStack>
          </VStack>
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
