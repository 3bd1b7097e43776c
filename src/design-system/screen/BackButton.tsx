import { Frame } from '../frame/Frame'
import { Icon, type IconProps } from '../icon/Icon'
import { PressArea } from '../press/PressArea'
import { useT } from '../texts/useT'
import type { Color } from '../tokens/resolveColor'
import { useGoBack } from './surroundings'

export interface BackButtonProps {
  visual?: IconProps['visual']
  color?: Color
  /** Goes back, unless given. */
  onPress?: () => void
}

export function BackButton({ visual = 'ArrowLeftAlt', color = 'grey600', onPress }: BackButtonProps) {
  const t = useT()
  const goBack = useGoBack()
  return (
    <PressArea
      testID="back_button"
      aria-label={t(visual?.startsWith('Close') ? 'ondrel:BackButton.close' : 'ondrel:BackButton.goBack')}
      onPress={() => (onPress ?? goBack)()}
      sx={{ alignSelf: 'flex-start', borderRadius: '$px16' }}
    >
      {({ pressed }) => (
        <Frame
          width={40}
          height={40}
          alignment="middle-center"
          borderType="solid"
          borderColor="grey100"
          borderRadius="size16"
          shadow="sm"
          backgroundColor={pressed ? 'grey50' : 'white'}
        >
          <Icon visual={visual} size="size24" color={pressed ? 'grey700' : color} />
        </Frame>
      )}
    </PressArea>
  )
}
