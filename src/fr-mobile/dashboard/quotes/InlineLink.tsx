import { A, type AProps } from '@/design-system'

/** Within an alert's text, where colour alone wouldn't tell a link from the words around it. */
export const InlineLink = (link: AProps) => (
  <A color="action700" sx={{ textDecorationLine: 'underline' }} {...link} />
)
