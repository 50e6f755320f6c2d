import { withMainApplication, type ConfigPlugin } from 'expo/config-plugins'
import { insertCode } from './insertCode'

const code = `    // For photos and the socket, too. The toolkit's own clients would also keep replies on the phone.
    com.facebook.react.modules.network.OkHttpClientProvider.setOkHttpClientFactory {
      val client = com.facebook.react.modules.network.OkHttpClientProvider.createClientBuilder()
      // One address is tried after the other, each for longer than any request lasts. In some homes the IPv6 of the phone
      // leads nowhere.
      client.dns(object : okhttp3.Dns {
        override fun lookup(hostname: String) = okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
      })
      // A line can die without a word while the phone is put away. All requests would go on by it and wait in vain, for
      // minutes, where nobody asks whether the other end is still there.
      client.pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
      // When the line breaks before the reply, the system sends a request again by itself: a second guest or service request
      // would be made, a password changed twice, the second time from one that is no longer valid, and the exchange of a
      // token refused. The app looks at what has become of the first one.
      client.addInterceptor { chain ->
        val request = chain.request()
        val body = request.body
        if (request.method == "GET" || request.method == "HEAD") chain.proceed(request)
        else chain.proceed(request.newBuilder().method(request.method, object : okhttp3.RequestBody() {
          override fun contentType() = body?.contentType()
          override fun contentLength() = body?.contentLength() ?: 0L
          override fun isOneShot() = true
          override fun writeTo(sink: okio.BufferedSink) {
            body?.writeTo(sink)
          }
        }).build())
      }
      // Five at a time would be all: behind reads that hang an "Unlock" would wait, and open the door much later.
      client.dispatcher(okhttp3.Dispatcher().apply { maxRequestsPerHost = 20 })
      client.build()
    }
    // The socket has a heartbeat of its own. This one would keep it open where the app has left it as it was opening.
    com.facebook.react.modules.websocket.WebSocketModule.setCustomClientBuilder { client ->
      client.pingInterval(0, java.util.concurrent.TimeUnit.SECONDS)
    }`

/** Has Android get round a dead address, line or request, as iPhones do by themselves, and send each change once. */
const androidRequests: ConfigPlugin = (config) =>
  withMainApplication(config, insertCode({ tag: 'requests', code, anchor: /super\.onCreate\(\)/, offset: 1 }))

export default androidRequests
