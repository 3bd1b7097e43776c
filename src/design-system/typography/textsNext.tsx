import { Platform, type Role } from 'react-native'
import { TextNext, type TextNextProps } from './TextNext'

// Only a browser has these roles. There they also choose the element.
const inBrowser = (role: 'code' | 'mark' | 'strong') => (Platform.OS === 'web' ? (role as Role) : undefined)

/** A block of running text. It is no <p> in a browser: it may hold views, as on a phone. */
export const ParagraphNext = (props: TextNextProps) => <TextNext {...props} />

export const StrongNext = (props: TextNextProps) => (
  <TextNext weight="medium" role={inBrowser('strong')} {...props} />
)

export const EmNext = (props: TextNextProps) => <TextNext italic {...props} />

export const StrikeNext = ({ sx, ...rest }: TextNextProps) => (
  <TextNext {...rest} sx={{ textDecorationLine: 'line-through', ...sx }} />
)

export const HighlightNext = ({ sx, ...rest }: TextNextProps) => (
  <TextNext
    color="$grey900"
    role={inBrowser('mark')}
    {...rest}
    sx={{ backgroundColor: '$fluoYellow', ...sx }}
  />
)

export const CodeNext = ({ block, sx, ...rest }: TextNextProps & { block?: boolean }) => (
  <TextNext
    fontFamily="$monospace"
    role={inBrowser('code')}
    {...rest}
    sx={{ backgroundColor: '$grey50', ...(block && { padding: '$px8', display: 'flex' }), ...sx }}
  />
)
