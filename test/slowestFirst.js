const Sequencer = require('@jest/test-sequencer').default

const drawsEveryRoute = ({ path }) => /[\\/]test[\\/]routes[\\/]/.test(path)

/** In a fresh clone Jest starts with the largest files. The slowest are small, and all would wait for them at the end. */
module.exports = class extends Sequencer {
  sort(tests) {
    return super.sort(tests).sort((a, b) => drawsEveryRoute(b) - drawsEveryRoute(a))
  }
}
