package app.storeline

import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.Inet6Address
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Dns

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
      .build()
  }
