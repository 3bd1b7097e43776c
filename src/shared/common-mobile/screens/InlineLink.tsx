import { A, type AProps } from '@/design-system'

/** Inside a sentence, colour alone wouldn't tell a link from the words around it. */
export const InlineLink = (link: AProps) => (
  <A color="action700" sx={{ textDecorationLine: 'underline' }} {...link} />
)
