/*
 * Renders ContainerNext once for each case and checks the style its props lead to.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { ContainerNext, type ContainerNextProps } from './ContainerNext'

/**
 * The second case shows that a marginLeft in sx gives way to 'auto', the last that "fluid" ignores
 * sx altogether, hence the undefined opacity.
 */
const cases: [ContainerNextProps, object][] = [
  [{}, { width: '100%', maxWidth: 576, marginLeft: 'auto', paddingLeft: 16 }],
  [
    { maxWidth: 300, sx: { marginLeft: 8, opacity: 0.5 } },
    { maxWidth: 300, marginLeft: 'auto', opacity: 0.5 },
  ],
  [
    { maxWidth: { $sm: 400 }, sx: { $sm: { opacity: 0.5 } } },
    { maxWidth: 400, opacity: 0.5 },
  ],
  [
    { variant: 'fluid', sx: { opacity: 0.5 } },
    { paddingLeft: 40, opacity: undefined },
  ],
]

// The window of these tests is 750 wide.
test.each(cases)('a container with %j', (props, style) => {
  render(
    <ContainerNext {...props}>
      <Text>Content</Text>
    </ContainerNext>,
  )
  // The container's styled element is two parents above the text.
  expect(screen.getByText('Content').parent?.parent).toHaveStyle(style)
})
