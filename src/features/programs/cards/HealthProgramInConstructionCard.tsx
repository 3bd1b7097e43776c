import { Card, HeadingNext, HStack, Text, VStack, type CardProps } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import { getTaskPicture } from '../program/descriptions'
import type { HealthProgram, HealthProgramTask } from '../program/HealthProgram'
import { useAssignedCoach } from '../program/useAssignedCoach'
import { useT } from '../typed'
import { Shakeable } from './Shakeable'
import { Thumbnail } from './Thumbnail'

interface Props extends Pick<CardProps, 'shadow'> {
  program: HealthProgram
  nextTask: HealthProgramTask
}

/** The clinic still works on what comes next. */
export function HealthProgramInConstructionCard({ program, nextTask, shadow }: Props) {
  const t = useT()
  const coachName = useAssignedCoach(program)?.firstName
  return (
    <Shakeable>
      <Card shadow={shadow}>
        <HStack gap="$px12" sx={{ alignItems: 'center' }}>
          <Thumbnail badge="loading">
            <DatoImage image={getTaskPicture(nextTask)} width={64} height={64} blurRadius={8} />
          </Thumbnail>
          <VStack gap="$px4" sx={{ flex: 1 }}>
            <HeadingNext level="h3" size="xs">
              {t('healthProgram:spaceHome.section.programInConstruction.card.title')}
            </HeadingNext>
            {coachName && (
              <Text size="size14" color="grey700">
                {t('healthProgram:spaceHome.section.programInConstruction.card.subtitle', { coachName })}
              </Text>
            )}
          </VStack>
        </HStack>
      </Card>
    </Shakeable>
  )
}
