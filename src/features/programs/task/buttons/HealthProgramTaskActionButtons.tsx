/*
 * Draws the buttons that useTaskButtons works out for a day, in the order it gives them. The main
 * one is filled, and the quiet ones are plain and drawn closer together by a negative margin.
 */
import { ButtonNext, VStack } from '@/design-system'
import { useTaskStatus } from '../../state/useTaskStatus'
import { Shield } from '../../frame/Shield'
import { useTaskButtons, type TaskActions } from './useTaskButtons'

export function HealthProgramTaskActionButtons(actions: TaskActions) {
  const { program, task } = actions
  const buttons = useTaskButtons(actions)
  // The status is the key, so React mounts a new Shield whenever it changes, and nothing the
  // former one held carries over to the new buttons.
  return (
    <Shield key={useTaskStatus(program).getTaskStatus(task)}>
      <VStack gap="$px12">
        {buttons.map(({ name, label, isMain, hasPlayIcon, onPress }) => (
          <ButtonNext
            key={name}
            size="lg"
            variant={isMain ? 'primary' : 'plain'}
            icon={hasPlayIcon ? 'Play' : undefined}
            onPress={onPress}
            style={!isMain && { marginVertical: -8 }}
          >
            {label}
          </ButtonNext>
        ))}
      </VStack>
    </Shield>
  )
}
