import { comparisonPageUri, readComparison } from './comparisonPage'

const HOST = 'https://web.test'

test('the address of the page names only options that there are', () => {
  const page = { bundleVersion: 'I8/../x', subscribedOptionNumber: 0, selectedOptionNumber: 2 }
  expect(comparisonPageUri(HOST, 'fr', page)).toBe(
    `${HOST}/option-coverage/I8%2F..%2Fx?selectedOptionNumber=2&language=fr`,
  )
})

const summary = { screen: 'SubscribeOptionSummary', selectedOptionNumber: 2 }

test.each([
  [`${HOST}/a?screenName=SubscribeOptionSummary&selectedOptionNumber=2#/close`, true, summary],
  [`${HOST}/a?screenName=SubscribeOptionSummary&selectedOptionNumber=2`, false, summary],
  [`${HOST}/a?screenName=SubscribeOptionSummary&selectedOptionNumber=two`, false, undefined],
  [`${HOST}/a?screenName=LoginAs&selectedOptionNumber=2`, false, undefined],
  [`${HOST}/a#/close`, true, undefined],
  [
    'https://web.test.evil.test/?screenName=SubscribeOptionSummary&selectedOptionNumber=2#/close',
    false,
    undefined,
  ],
  [`https://evil.test/?${HOST}/&screenName=SubscribeOptionSummary&selectedOptionNumber=2`, false, undefined],
])('%s closes: %s, and opens %j', (address, isClosed, target) => {
  expect(readComparison(address, HOST)).toEqual({ isClosed, ...target })
})
