import { useWindowDimensions } from 'react-native'
import { BaseText, type BaseTextProps } from '@/design-system'

const SIDE = 16
/** Of the heaviest letters, on average within a word, as a part of the font size. */
const LETTER_WIDTH = 0.65

/** The font size, up to `largest`, at which no word is wider than its line. */
function fitWords(words: string, lineWidth: number, largest: number) {
  const longest = Math.max(...words.split(' ').map((word) => word.length))
  return Math.min(largest, Math.floor(lineWidth / (longest * LETTER_WIDTH)))
}

interface Props extends Pick<BaseTextProps, 'align' | 'color'> {
  /** What is read from three metres away: a few short words. */
  children: string
  /** The font size, unless a word is too long for it. */
  size: number
}

export function LargeWords({ children, size, color = 'black', align = 'left' }: Props) {
  const { width } = useWindowDimensions()
  const fontSize = fitWords(children, width - 2 * SIDE, size)
  return (
    <BaseText
      size={fontSize}
      weight="black"
      color={color}
      align={align}
      textBreakStrategy="simple"
      // They fill the screen already.
      allowFontScaling={false}
      sx={{ marginHorizontal: SIDE, lineHeight: Math.round(fontSize * 1.1) }}
    >
      {children}
    </BaseText>
  )
}
