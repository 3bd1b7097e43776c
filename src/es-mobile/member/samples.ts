export const samples = {
  CoverageNotStarted: { member: 6107, params: { coverageStartDate: '2031-03-01' } },
}
