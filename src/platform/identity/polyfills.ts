// The identity library makes its secrets with the random source that this adds to the phone.
import 'react-native-get-random-values';
