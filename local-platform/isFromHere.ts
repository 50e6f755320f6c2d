import type { IncomingHttpHeaders } from 'node:http'

const loopback = /^(https?:\/\/)?(localhost|127\.\d+\.\d+\.\d+|\[::1\])(:\d+)?$/i

/**
 * Whether a request comes from a page or app of this machine. Every other page that a developer has open can send some, too,
 * and can give a name of its own the address of this machine.
 */
export const isFromHere = ({ host = '', origin = host }: IncomingHttpHeaders) =>
  loopback.test(host) && loopback.test(origin)
