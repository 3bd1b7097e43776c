import { useLanguage } from '@/foundation/texts'
import { Box } from '../../box/Box'
import { Button } from '../buttons/Button'
import { withCss } from '../css/withCss'
import { pageTexts, type SkipTarget } from './texts'

const hiddenUntilFocused = {
  position: 'absolute',
  top: 0,
  zIndex: 1,
  '&:not(:focus-within)': { opacity: 0, pointerEvents: 'none' },
} as const

/** The first things that the keyboard reaches in a page: over its header, to the parts with these ids. */
export function SkipLinks({ targets }: { targets: Partial<Record<SkipTarget, string>> }) {
  const { skipTo } = pageTexts[useLanguage()]
  return (
    <Box>
      {(Object.entries(targets) as [SkipTarget, string][]).map(([target, id]) => (
        <Box key={target} style={withCss(hiddenUntilFocused)}>
          <Button size="sm" href={`#${id}`}>
            {skipTo[target]}
          </Button>
        </Box>
      ))}
    </Box>
  )
}
