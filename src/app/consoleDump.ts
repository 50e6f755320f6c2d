declare global {
  interface Console {
    /** One line that a tool can find in a phone's log. */
    dump: (label: string, value: unknown) => void
  }
}

export function addConsoleDump() {
  console.dump = (label, value) => {
    const text = typeof value === 'object' && value !== null ? JSON.stringify(value) : String(value)
    console.log(`=====dump=====${label}<<<<<${text}>>>>>`)
  }
}
