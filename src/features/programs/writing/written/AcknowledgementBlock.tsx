import { Text, VStack } from '@/design-system'
import { PersonalizedText } from '../../cards/PersonalizedText'
import type { HealthProgram } from '../../program/HealthProgram'

interface Props {
  program: HealthProgram
  /** Templates, both. */
  title: string
  description: string
}

/** Stands where the member had nothing to write. It is always light. */
export const AcknowledgementBlock = ({ program, title, description }: Props) => (
  <VStack gap="$px8" sx={{ padding: '$px16', borderRadius: '$px12', backgroundColor: 'teal50' }}>
    <Text weight="medium" color="grey900">
      <PersonalizedText program={program}>{title}</PersonalizedText>
    </Text>
    <Text size="size14" color="grey900">
      <PersonalizedText program={program}>{description}</PersonalizedText>
    </Text>
  </VStack>
)
