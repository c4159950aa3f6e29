package app.storeline

import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.IOException
import java.net.Inet6Address
import java.net.Socket
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Dns
import okhttp3.Protocol.HTTP_1_1
import okhttp3.RequestBody
import okhttp3.internal.http2.ErrorCode.REFUSED_STREAM
import okhttp3.internal.http2.StreamResetException
import okio.BufferedSink

/**
 * If a connection breaks before the answer, OkHttp sends the request again by itself. The service may already have done
 * the work, and would do it twice. So OkHttp must not repeat a request with this body between its start and its answer.
 */
private class SentOnce(private val body: RequestBody) : RequestBody() {
  var isUnderWay = false

  override fun isOneShot() = isUnderWay
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

/** True if the service has closed this idle connection, so that no request can arrive. Only for HTTP/1. */
private fun isClosed(socket: Socket): Boolean {
  val usual = socket.soTimeout
  try {
    socket.soTimeout = 1
    socket.getInputStream().read()
  } catch (_: SocketTimeoutException) {
    socket.soTimeout = usual
    return false
  } catch (_: IOException) {}
  socket.close()
  return true
}

/** In some Wi-Fi networks, the newer kind of addresses (IPv6) leads nowhere. So the app tries the older kind first. */
private object OlderAddressesFirst : Dns {
  override fun lookup(hostname: String) = Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
}

/** Sets up the connections of all requests and pictures. */
fun setUpConnections() =
  OkHttpClientProvider.setOkHttpClientFactory {
    // This builder has no cache. With one, requests and pictures would write to the same folder at the same time.
    OkHttpClientProvider.createClientBuilder()
      .dns(OlderAddressesFirst)
      // Without a limit, OkHttp would wait for the first address for ever, and never try the next one.
      .connectTimeout(8, SECONDS)
      // After a dead zone, a connection can stay open but silent. All requests would go over it, so the app would stay
      // offline until it is closed. A ping finds such a connection. With a ping every 10 seconds, a weak line that is
      // busy with a large answer would be closed, too.
      .pingInterval(30, SECONDS)
      // `src/platform/links/sentOnce.ts` has the header.
      .addInterceptor { chain ->
        val request = chain.request()
        if (request.header("x-sent-once") == null) return@addInterceptor chain.proceed(request)
        val body = request.body?.let(::SentOnce)
        chain.proceed(request.newBuilder().removeHeader("x-sent-once").method(request.method, body).build())
      }
      .addNetworkInterceptor { chain ->
        val connection = chain.connection()!!
        val change = chain.request().body as? SentOnce
        change?.isUnderWay = connection.protocol() != HTTP_1_1 || !isClosed(connection.socket())
        try {
          // OkHttp also repeats a request after these answers. But the service may have done the work.
          chain.proceed(chain.request()).also { change?.isUnderWay = it.code in listOf(408, 503) }
        } catch (failure: StreamResetException) {
          // A service that is about to close the connection refuses new requests in this way, before it reads them.
          if (failure.errorCode == REFUSED_STREAM) change?.isUnderWay = false
          throw failure
        }
      }
      .build()
  }
