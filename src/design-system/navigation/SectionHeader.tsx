import type { ReactNode } from 'react'
import { PixelRatio, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import { HStack } from '../box/stacks'
import { baseNumber } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'

export const isVisuallyImpairedUser = () => PixelRatio.getFontScale() >= 1.3

export interface SectionHeaderProps {
  label: string
  rightItem?: ReactNode
  onPressRight?: () => void
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

export function SectionHeader({ label, rightItem, onPressRight, style, textStyle }: SectionHeaderProps) {
  return (
    <HStack
      gap="$px8"
      style={style}
      sx={{
        alignItems: 'flex-end',
        justifyContent: 'space-between',
        width: '100%',
        minHeight: isVisuallyImpairedUser() ? undefined : 8 * baseNumber,
        marginTop: '$px16',
        paddingHorizontal: '$px12',
        paddingBottom: '$px4',
        backgroundColor: 'white',
      }}
    >
      <BaseText role="heading" aria-level={2} weight="bold" sx={{ flexShrink: 1 }} style={textStyle}>
        {label}
      </BaseText>
      {rightItem ? (
        <Box onPress={onPressRight} sx={{ pressStyle: { opacity: 0.5 } }}>
          {rightItem}
        </Box>
      ) : null}
    </HStack>
  )
}
