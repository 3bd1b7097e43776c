import { useWindowDimensions } from 'react-native'
import {
  Box,
  Button,
  Card,
  CardCover,
  HeadingNext,
  Icon,
  screenHorizontalPadding,
  Text,
  type Sx,
} from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { DatoImage } from '@/shared/health-content/DatoImage'
import {
  getTaskDescription,
  getTaskInstructions,
  getTaskPicture,
  getTaskSubtitle,
  isLiveTask,
} from '../program/descriptions'
import { useT } from '../typed'
import type { ActiveTaskCardProps } from './HealthProgramActiveTaskCard'
import { HealthProgramTaskCoverPicture } from './HealthProgramTaskCoverPicture'
import { PersonalizedText } from './PersonalizedText'

export function HealthProgramActiveTaskCardLarge(props: ActiveTaskCardProps) {
  const { program, task, ctaCopy, shadow, onPress } = props
  const t = useT()
  const { width } = useWindowDimensions()
  const description = getTaskDescription(task)
  const isLive = isLiveTask(task)

  return (
    // With a button inside, the card can't be one itself.
    <Card shadow={shadow} onPress={onPress} role={ctaCopy ? null : undefined}>
      {({ pressed }) => (
        <>
          <CardCover>
            <RoundedView direction="top" roundedHeight={16} maskColor={pressed ? 'grey50' : 'white'}>
              {task.exercises.length > 1 ? (
                <Box sx={{ marginTop: '$px16' }} style={{ marginBottom: -24 }}>
                  <HealthProgramTaskCoverPicture
                    task={task}
                    containerWidth={width - 4 * screenHorizontalPadding}
                  />
                </Box>
              ) : (
                <DatoImage
                  image={getTaskPicture(task)}
                  width="100%"
                  height={180}
                  containerWidth={width - 2 * screenHorizontalPadding}
                />
              )}
            </RoundedView>
            {isLive && (
              <Box sx={badge}>
                <Icon visual="Play" size="size40" color="white" />
              </Box>
            )}
          </CardCover>
          <Box sx={{ marginTop: isLive ? '$px20' : '$px8', gap: '$px4' }}>
            <HeadingNext level="h3" size="sm" align="center">
              <PersonalizedText program={program}>{getTaskInstructions(task)}</PersonalizedText>
            </HeadingNext>
            <Text color="grey700" textAlign="center">
              <PersonalizedText program={program}>{getTaskSubtitle(task, t)}</PersonalizedText>
            </Text>
            {description && (
              <Text color="grey700" textAlign="center" sx={{ marginTop: '$px4' }}>
                <PersonalizedText program={program}>{description}</PersonalizedText>
              </Text>
            )}
          </Box>
          {ctaCopy && (
            <Box sx={{ marginTop: '$px8' }}>
              <Button size="lg" onPress={onPress}>
                {ctaCopy}
              </Button>
            </Box>
          )}
        </>
      )}
    </Card>
  )
}

const badge: Sx = {
  position: 'absolute',
  bottom: -10,
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  width: 52,
  height: 52,
  borderRadius: '$px20',
  backgroundColor: '$indigo500',
}
