import { editRights } from './rights'

test.each([
  ['primary', 'primary', false, true, true],
  ['primary', 'child', true, true, true],
  ['primary', 'partner', false, true, false],
  ['partner', 'partner', true, true, true],
  ['partner', 'partner', false, true, false],
  ['partner', 'primary', true, false, false],
  ['partner', 'child', true, false, false],
  ['child', 'child', true, false, false],
] as const)('a %s who views a %s, managing dependents: %s', (viewer, viewed, manages, mayEdit, mayEditName) =>
  expect(editRights(viewer, viewed, manages)).toEqual({ mayEdit, mayEditName }),
)
