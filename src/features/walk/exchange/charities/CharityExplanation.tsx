import type { GamificationCharity } from '@/api-sdk/content/gamification'
import { Accordion, VStack } from '@/design-system'
import { StructuredText } from '@/shared/health-content/StructuredText'
import { useT } from '../../typed'

const QUESTIONS = ['important', 'usage', 'trust'] as const

/** Why the cause matters, what the berries do for it, and why to trust the charity. */
export function CharityExplanation({ datoCharity }: { datoCharity: GamificationCharity }) {
  const t = useT()
  return (
    <VStack gap="$px12">
      {QUESTIONS.map((question) => (
        <Accordion key={question} title={t(`walkingChallenge:charityScreen.${question}`)}>
          <StructuredText data={datoCharity[`${question}Paragraph`].value} />
        </Accordion>
      ))}
    </VStack>
  )
}
