import { use, type Ref } from 'react'
import { Platform, Text, type TextProps } from 'react-native'
import { mergeSx, useSx, type Sx } from '../box/sx'
import { fontStyleOf, type FontToken, type FontWeight } from '../tokens/fonts'
import { isColor, type Color } from '../tokens/resolveColor'
import { sizes, type TextSize } from '../tokens/sizes'
import { textTokens, type TextToken } from '../tokens/tokens'
import { Announcement } from './Announcement'
import { TextContext } from './TextContext'

export interface BaseTextProps extends TextProps {
  /** A step of the type scale brings its line height. A number of pixels is its own. */
  size?: TextSize | TextToken | number
  weight?: FontWeight
  color?: Color
  italic?: boolean
  align?: Sx['textAlign']
  fontFamily?: FontToken
  sx?: Sx
  ref?: Ref<Text>
}

const steps = { ...sizes.mobileText, ...textTokens }
const stepOf = (size: BaseTextProps['size']) =>
  typeof size === 'number' ? { fontSize: size, lineHeight: size } : size && steps[size]

const outermost: Sx = {
  ...sizes.mobileText.size16,
  color: 'grey900',
  // Without a limit a browser lets a very long word run out of a centred column.
  maxWidth: Platform.OS === 'web' ? '100%' : undefined,
}

/** iPhones go up to three. There a screen's buttons alone would fill it, and leave no room to scroll in. */
const LARGEST_LETTERS = 2

/** Every text is drawn by this. Inside another text it inherits whatever it doesn't set. */
export function BaseText({
  size,
  weight,
  color,
  italic,
  align,
  fontFamily,
  sx,
  style,
  ...rest
}: BaseTextProps) {
  const outerWeight = use(TextContext)
  const isOutermost = outerWeight === null
  const ownWeight = weight ?? outerWeight ?? 'regular'
  const look = useSx({
    ...mergeSx(
      isOutermost && outermost,
      stepOf(size),
      fontStyleOf(ownWeight, fontFamily, italic),
      isColor(color) && { color },
      italic !== undefined && { fontStyle: italic ? 'italic' : 'normal' },
      { textAlign: align },
      sx,
    ),
    // Texts don't animate.
    animation: undefined,
    enterStyle: undefined,
  })
  return (
    <TextContext value={ownWeight}>
      <Text
        maxFontSizeMultiplier={isOutermost ? LARGEST_LETTERS : undefined}
        {...rest}
        style={[look, style]}
      />
      {rest.role === 'alert' && <Announcement>{rest.children}</Announcement>}
    </TextContext>
  )
}
