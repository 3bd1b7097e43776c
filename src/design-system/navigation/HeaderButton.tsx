import { Platform, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import { Icon, type IconProps } from '../icon/Icon'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import { navBarIconButtonHeight } from '../tokens/metrics'
import { baseNumber } from '../tokens/sizes'
import { A } from '../typography/A'

export interface HeaderButtonProps
  extends
    Pick<PressAreaProps, 'onPress' | 'onLongPress' | 'aria-label' | 'testID'>,
    Pick<ViewStyle, 'alignItems' | 'justifyContent'> {
  /** Without a text it needs an `aria-label`. */
  icon?: IconProps['visual']
  text?: string
  iconVariant?: IconProps['variant']
  iconSize?: IconProps['size']
  /** Unseen and inert, but keeps its place. */
  hide?: boolean
  extraStyles?: StyleProp<ViewStyle>
}

export function HeaderButton({
  icon,
  text,
  iconVariant = 'action',
  iconSize = navBarIconButtonHeight,
  hide,
  alignItems = 'center',
  justifyContent = 'center',
  extraStyles,
  ...rest
}: HeaderButtonProps) {
  return (
    <PressArea
      {...rest}
      disabled={hide}
      aria-hidden={hide}
      sx={{
        flexDirection: 'row',
        alignItems,
        justifyContent,
        padding: baseNumber / 2,
        opacity: hide ? 0 : 1,
        pressStyle: { opacity: 0.5 },
      }}
      style={extraStyles}
    >
      <Icon visual={icon} variant={iconVariant} size={iconSize} />
      {text ? (
        <Box
          sx={{ flexGrow: 1, flexShrink: 1, justifyContent: 'center', paddingLeft: icon ? baseNumber : 0 }}
        >
          <A size="size16" numberOfLines={1} sx={{ paddingTop: Platform.OS === 'ios' ? 4 : 0 }}>
            {text}
          </A>
        </Box>
      ) : null}
    </PressArea>
  )
}
