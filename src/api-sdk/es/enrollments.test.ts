import { isEnrollmentHealthyBenefits, isEnrollmentInsurance, type EnrollmentType } from './enrollments'

test.each<[EnrollmentType, boolean, boolean]>([
  ['kivo_dravo', true, false],
  ['optical', true, false],
  ['food', false, true],
  ['learning', false, true],
])('"%s" is insurance: %s, a benefit: %s', (type, ...expected) => {
  const enrollment = { id: 1, type }
  expect([isEnrollmentInsurance(enrollment), isEnrollmentHealthyBenefits(enrollment)]).toEqual(expected)
})
