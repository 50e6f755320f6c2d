/** Runs jobs one at a time, in the order in which they were added; a failing job stops only itself. */
export class AsyncQueue {
  private queue: (() => Promise<void>)[] = []
  private processing: (() => Promise<void>)[] = []

  add<Result>(job: () => Promise<Result>) {
    return new Promise<Result>((resolve, reject) => {
      this.queue.push(async () => {
        try {
          resolve(await job())
        } catch (error) {
          reject(error)
        }
      })
      void this.run()
    })
  }

  private async run() {
    if (this.processing.length || !this.queue.length) return
    this.processing = this.queue
    this.queue = []
    for (const job of this.processing) await job()
    this.processing = []
    void this.run()
  }
}
