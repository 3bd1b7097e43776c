import { Box, Button, Card, HeadingNext, HStack, Icon, Tag, Text, VStack } from '@/design-system'
import { DatoImage } from '@/shared/health-content/DatoImage'
import {
  getTaskIcon,
  getTaskInstructions,
  getTaskPicture,
  getTaskSubtitle,
  isLiveTask,
} from '../program/descriptions'
import { useTaskStatus } from '../state/useTaskStatus'
import { useT } from '../typed'
import { AvailabilityCountdownTag } from './AvailabilityCountdownTag'
import type { ActiveTaskCardProps } from './HealthProgramActiveTaskCard'
import { PersonalizedText } from './PersonalizedText'
import { Shakeable } from './Shakeable'
import { Thumbnail } from './Thumbnail'
import { withoutEmojis } from './withoutEmojis'

export function HealthProgramActiveTaskCardSmall(props: ActiveTaskCardProps & { isLocked: boolean }) {
  const { program, task, ctaCopy, shadow, isLocked, onPress } = props
  const t = useT()
  const icon = getTaskIcon(task)

  const card = (
    <Card shadow={shadow} onPress={ctaCopy ? undefined : onPress}>
      <HStack gap="$px12" sx={{ alignItems: 'center' }}>
        <Thumbnail badge={isLocked ? 'locked' : isLiveTask(task) ? 'live' : undefined}>
          <DatoImage image={getTaskPicture(task)} width={64} height={64} />
        </Thumbnail>
        <VStack gap="$px4" sx={{ flex: 1 }}>
          <FirstLine {...props} />
          <HeadingNext level="h3" size="xs" numberOfLines={2}>
            <PersonalizedText program={program}>{withoutEmojis(getTaskInstructions(task))}</PersonalizedText>
          </HeadingNext>
          <HStack gap="$px4" sx={{ alignItems: 'center' }}>
            {icon && <Icon visual={icon} size="size16" color="grey700" />}
            <Text size="size14" color="grey700" sx={{ flexShrink: 1 }}>
              <PersonalizedText program={program}>{getTaskSubtitle(task, t)}</PersonalizedText>
            </Text>
          </HStack>
        </VStack>
      </HStack>
      {ctaCopy && (
        <Box sx={{ marginTop: '$px12' }}>
          <Button size="sm" variant={isLocked ? 'secondary' : 'primary'} onPress={onPress}>
            {ctaCopy}
          </Button>
        </Box>
      )}
    </Card>
  )
  return isLocked && !onPress ? <Shakeable>{card}</Shakeable> : card
}

function FirstLine({ program, task, isLocked }: ActiveTaskCardProps & { isLocked: boolean }) {
  const t = useT()
  const { getTaskStatus } = useTaskStatus(program)
  const { day } = task
  if (isLocked) return <AvailabilityCountdownTag day={day} />
  switch (getTaskStatus(task)) {
    case 'done':
      return (
        <Tag color="positive" style={{ alignSelf: 'flex-start' }}>
          {t('healthProgram:entryPoint.activeTaskCardCompleted', { day })}
        </Tag>
      )
    case 'skipped':
      return (
        <Tag color="grey" style={{ alignSelf: 'flex-start' }}>
          {t('healthProgram:entryPoint.activeTaskCardSkipped', { day })}
        </Tag>
      )
    default:
      return (
        <Text size="size14" color="grey700">
          {t('healthProgram:entryPoint.activeTaskCardTitle', { day, programTitle: program.title })}
        </Text>
      )
  }
}
