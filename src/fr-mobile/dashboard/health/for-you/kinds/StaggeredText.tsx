import { splitGraphemes } from 'unicode-segmenter/grapheme'
import { Box, MotionView, Text, type MotionStyle } from '@/design-system'
import { useLanguage } from '@/foundation/texts'

/** The characters of each word, and when each of them comes, in milliseconds. */
export function stagger(text: string) {
  let next = 500
  return text
    .split(' ')
    .map((word) => Array.from(splitGraphemes(word), (character) => ({ character, delay: (next += 25) - 25 })))
}

const dropIn = (delay: number): MotionStyle => ({
  animationName: { from: { opacity: 0, transform: [{ translateY: -25 }] } },
  animationDuration: 300,
  animationDelay: delay,
  animationFillMode: 'backwards',
})

/** Its characters drop into place one after the other. It is heard as one text, and words stay whole. */
export function StaggeredText({ text }: { text: string }) {
  // French needs more letters for the same thing.
  const [size, lineHeight] = useLanguage() === 'fr' ? [40, 48] : [56, 64]
  return (
    <Box role="img" aria-label={text} sx={{ ...row, flexWrap: 'wrap', columnGap: size / 4 }}>
      {stagger(text).map((word, index) => (
        <Box key={index} aria-hidden sx={row}>
          {word.map(({ character, delay }) => (
            <MotionView key={delay} style={dropIn(delay)}>
              <Text
                size={size}
                weight="medium"
                color="white"
                maxFontSizeMultiplier={1.25}
                sx={{ lineHeight }}
              >
                {character}
              </Text>
            </MotionView>
          ))}
        </Box>
      ))}
    </Box>
  )
}

const row = { flexDirection: 'row', justifyContent: 'center' } as const
