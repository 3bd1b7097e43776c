import { Platform } from 'react-native'
import { useResponsive, type MediaProps } from '../box/media'
import { useContentTitle } from '../screen/ScreenContext'
import { useThemeConfig } from '../theme/OndrelProvider'
import { HEADING_SIZES, type HeadingSize } from '../tokens/sizes'
import { TextNext, type TextNextProps } from './TextNext'

export type HeadingLevel = `h${1 | 2 | 3 | 4 | 5 | 6}`

export interface HeadingNextProps extends Omit<TextNextProps, 'size'> {
  level?: HeadingLevel
  size: HeadingSize | MediaProps<HeadingSize>
}

/** No word of a title stands alone on its last line. A browser has a style for it. */
const balanced = { textBreakStrategy: 'balanced', lineBreakStrategyIOS: 'push-out' } as const

export function HeadingNext({ level, size, color = '$heading', sx, ...rest }: HeadingNextProps) {
  useContentTitle(level === 'h1')
  const { sizeToFont } = useThemeConfig().components.HeadingNext
  const step = useResponsive<HeadingSize>(size) ?? 'md'
  // A browser would make the page's main title of a heading without a level.
  const isHeading = level !== undefined || Platform.OS !== 'web'
  return (
    <TextNext
      role={isHeading ? 'heading' : undefined}
      aria-level={level && Number(level[1])}
      weight="medium"
      color={color}
      fontFamily={sizeToFont[step]}
      {...balanced}
      {...rest}
      sx={{ ...HEADING_SIZES[step], ...sx }}
    />
  )
}
